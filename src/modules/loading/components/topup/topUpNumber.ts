import { draft } from '../../../../store/draft';

/** The phone that gets a top-up, until it has it. */
export const topUpNumber = draft({ number: '' });
