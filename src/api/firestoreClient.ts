/** Cloud Firestore's client in one piece, so that the browser loads it in one go, and only when it is used. */
export { initializeApp } from 'firebase/app';
export * from 'firebase/firestore';
