export { AnimatedInput as AnimatedInput3 } from './AnimatedInput';
