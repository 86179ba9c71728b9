/** Whether a text is no local mobile number. Which digits it begins with is the telco's business. */
export const mobileVerification = (text: string): boolean => !/^\d{11,12}$/.test(text);

/** Whether a text is no mobile number of the Emirates, with or without blanks between its groups. */
export const etisalatMobileVerification = (text: string): boolean => !/^971( ?\d){9}$/.test(text);
