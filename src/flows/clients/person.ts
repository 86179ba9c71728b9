/** Which of the two clients a step is about; most of its texts say so. */
export type Person = 'Sender' | 'Beneficiary';
