/** Colours with one purpose each, which are no part of the palette. */

/** What dims a page behind something that stands in front of it. */
export const backdrops = {
  none: 'rgba(0,0,0,0)',
  tooltip: 'rgba(0,0,0,0.25)',
  loading: 'rgba(0,0,0,0.3)',
  modalPressed: 'rgba(0, 0, 0, 0.5)',
  modal: 'rgba(0, 0, 0, 0.6)',
  notice: 'rgba(4,4,4,0.75)',
};

export const shadows = {
  standard: 'rgba(0, 0, 0, 0.1)',
  avatar: 'rgba(0, 0, 0, 0.15)',
  floating: 'rgba(0, 0, 0, 0.2)',
  progress: 'rgba(0, 0, 0, 0.21)',
};

export const greys = {
  pageDivider: 'rgb(242,242,242)',
  menuIcon: 'rgb(138,147,146)',
  slideBar: 'rgb(151,151,151)',
  webPage: 'rgb(250,250,250)',
  webBar: 'rgba(250,250,250,0.8)',
  webLine: 'rgb(220,220,220)',
};
