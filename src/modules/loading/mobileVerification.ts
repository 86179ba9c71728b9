/** Whether a text is no local mobile number. Which digits it begins with is the telco's business. */
export const mobileVerification = (text: string): boolean => !/^\d{11,12}$/.test(text);

/** The same of a number for Singapore's telcos, which may also be one of theirs: 65, and eight digits. */
export const singaporeMobileVerification = (text: string): boolean =>
  mobileVerification(text) && !/^65\d{8}$/.test(text);

/** Whether a text is no mobile number of the Emirates, with or without blanks between its groups. */
export const etisalatMobileVerification = (text: string): boolean => !/^971( ?\d){9}$/.test(text);
