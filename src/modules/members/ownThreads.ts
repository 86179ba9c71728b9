import { createContext, useContext } from 'react';

import type { ChatThread } from './chats';

/**
 * The signed-in member's threads, newest first; none until they are known. The app watches them all the time, to tell of
 * new messages.
 */
export const OwnThreads = createContext<readonly ChatThread[] | undefined>(undefined);

export const useOwnThreads = () => useContext(OwnThreads);
