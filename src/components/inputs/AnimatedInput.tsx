export { FloatingInput as AnimatedInput } from './FloatingInput';
