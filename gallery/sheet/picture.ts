/** A landscape, for everything that shows a picture. */
const LANDSCAPE = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 300">
  <rect width="400" height="300" fill="#8EC9E8"/>
  <circle cx="300" cy="80" r="36" fill="#FFE08A"/>
  <path d="M0 220 120 90 230 220Z" fill="#5C7FA3"/>
  <path d="M140 230 270 120 400 230Z" fill="#46688C"/>
  <path d="M0 210H400V300H0Z" fill="#7DB46C"/>
</svg>`;

export const PICTURE = `data:image/svg+xml,${encodeURIComponent(LANDSCAPE)}`;
