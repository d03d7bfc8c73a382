/** What stands in place of a signing page's address when the server has signed for the doctor. */
export const signedByServer = 'AUTO_SIGN';
