/** The site's own colours: its red, and the ground behind its pages. */
export const RED = '#df4e49';
export const GROUND = '#525252';
