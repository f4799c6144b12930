/** The lists of the home page stand this far from its sides. */
export const margin = pixel(15);
const width = Device.width - 2 * margin;

export const bannerSize = { width, height: (width * 364) / 1030 };
export const randomCardSize = { width: width - pixel(10), height: ((width - pixel(10)) * 485) / 1010 };
