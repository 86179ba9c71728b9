import { isFilled } from '../../store/reducers';
import { useStore } from '../../store/useStore';
import type { Registered } from './routes';

/** Who has just registered. No visitor's record is ever written down: a page that opens again has its own word for it. */
export const useNewMember = ({ member = {} }: Registered) =>
  useStore(({ register }) => (isFilled(register.register) ? register.register : member));
