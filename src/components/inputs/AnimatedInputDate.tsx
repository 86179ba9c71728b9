export { FloatingDate as AnimatedInputDate } from './FloatingDate';
