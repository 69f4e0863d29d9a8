/** The icon font's glyph table: each glyph's name and code point. */
export const zeltoicons = {
  name: 'zeltoicons',
  glyphs: [
    { css: 'cash', code: 0xe800 },
    { css: 'notification', code: 0xe801 },
    { css: 'dollar', code: 0xe802 },
    { css: 'boosted', code: 0xe803 },
    { css: 'payments', code: 0xe804 },
    { css: 'secure', code: 0xe805 },
    { css: 'crest', code: 0xe806 },
    { css: 'hamburger', code: 0xe807 },
    { css: 'compose', code: 0xe808 },
    { css: 'lock', code: 0xe809 },
    { css: 'voucher-fill', code: 0xe810 },
    { css: 'home', code: 0xe811 },
    { css: 'present', code: 0xe812 },
    { css: 'chat', code: 0xe813 },
    { css: 'tag', code: 0xe815 },
    { css: 'voucher', code: 0xe816 },
  ],
};
