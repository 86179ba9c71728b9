import dayjs from 'dayjs';

/** "Mar 07, 2023 • 09:05 AM", as receipts tell when they were made. */
export const receiptDate = (moment: Date | string) => dayjs(moment).format('MMM DD, YYYY • hh:mm A');
