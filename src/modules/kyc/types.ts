const type = (name: string) => `kyc/types/${name}`;

export const GET_USER_DETAILS_SUCCESS = type('GET_USER_DETAILS_SUCCESS');
export const UPDATE_PROFILE_SUCCESS = type('UPDATE_PROFILE_SUCCESS');
