/** An iPhone puts a sheet below its clock and battery. */
export const sheetsFillScreen = false;
