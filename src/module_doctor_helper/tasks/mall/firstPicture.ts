/** Of several addresses that are joined by ",". */
export const firstPicture = (addresses = ''): string => addresses.split(',')[0]!;
