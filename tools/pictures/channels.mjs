/*
 * Draws the signs of the share targets, white lines on a coloured disc, which draw.mjs writes to
 * the share folder with the keys as file names, so a renamed key renames its picture. The disc
 * fills the 24-unit grid, and its sign is drawn on that same grid, then shrunk and centred: 24 ×
 * .6 = 14.4, and (24 − 14.4) / 2 = 4.8 on each side. Even a corner of the sign's grid then lies
 * about 10.2 from the centre, inside the radius of 12, so a new sign may use the whole grid.
 */
import { blue } from './hand/palette.mjs'
import { squares } from './hand/picture.mjs'
import { stroke } from './hand/stroke.mjs'
import { chats, link } from './shapes/signs.mjs'

/** A white sign on a round ground. */
const round = (colour, shapes) =>
  `<circle cx="12" cy="12" r="12" fill="${colour}"/><g transform="translate(4.8 4.8) scale(.6)">${stroke(shapes, '#fff')}</g>`

/**
 * One line of a shutter, turned by some degrees about the centre. It starts at 12,3.6, which is on
 * the ring of radius 8.4 that WeiXinCircle draws (12 − 8.4 = 3.6), and a turn keeps that distance,
 * so the six lines meet the ring. Used in map, it takes the angle and ignores the index that comes
 * with it.
 */
const blade = turn => `<path d="M12 3.6 8.2 10.2" transform="rotate(${turn} 12 12)"/>`

/** Where a member can share to. */
export const channels = squares(48, {
  KeltoFeed: round(blue, '<rect x="4" y="4.4" width="16" height="15.2" rx="3"/><path d="M8 9h8M8 12.4h8M8 15.8h4.4"/>'),
  WeiXinFriend: round('#22ac5e', chats),
  WeiXinCircle: round('#12a18b', `<circle cx="12" cy="12" r="8.4"/>${[0, 60, 120, 180, 240, 300].map(blade).join('')}`),
  QQ: round(
    '#1e9be9',
    '<circle cx="7.4" cy="11.6" r="4.2"/><path d="m8.6 13 2.6 3.4"/><circle cx="17" cy="11.6" r="4.2"/><path d="m18.2 13 2.6 3.4"/>',
  ),
  CopyLink: round('#6e727a', link),
  KeltoFriend: round(
    '#f08a24',
    '<circle cx="9" cy="8.4" r="3.4"/><path d="M2.8 19c.4-3.6 2.9-5.8 6.2-5.8s5.8 2.2 6.2 5.8"/><path d="M15.4 5.4a3.2 3.2 0 0 1 0 6.1M17.6 13.9c2 .8 3.3 2.6 3.6 5.1"/>',
  ),
  SinaWeiBo: round(
    '#e5483d',
    `<ellipse cx="10.2" cy="14.2" rx="7.2" ry="5.2"/><circle cx="9.6" cy="14.4" r="2.1" fill="#fff" stroke="none"/><path d="M15.6 8.4a3 3 0 0 1 2.9 3M15.8 4.6c3.5 0 6.2 2.8 6.2 6.3"/>`,
  ),
  CompanyWeiXin: round(
    '#2f6fde',
    '<path d="M12 4.4c4.7 0 8.4 3.1 8.4 7s-3.7 7-8.4 7c-1 0-1.9-.14-2.8-.4l-3.6 1.8.7-3.3c-1.7-1.27-2.7-3.1-2.7-5.1 0-3.9 3.7-7 8.4-7z"/><path d="M8 9.8h8v4.6H8zM10.6 9.8V8.2h2.8v1.6"/>',
  ),
  KeltoCompanyCircle: round(
    '#7a5af0',
    '<path d="M4.4 19.6V6.4c0-1 .8-1.8 1.8-1.8h6c1 0 1.8.8 1.8 1.8v13.2M14 10.4h3.8c1 0 1.8.8 1.8 1.8v7.4M2.8 19.6h18.4M7.8 8.6h2.8M7.8 12h2.8M7.8 15.4h2.8"/>',
  ),
  AliDingDing: round('#3a8ef6', '<path d="M9 4.4h6l-.8 5.4 3.4 3.8H6.4l3.4-3.8zM12 13.6v6.6"/>'),
  ZiJieLark: round('#15b5b0', '<path d="M20.6 4 3.4 10.6l6 2.9 2.7 6.1zM9.4 13.5 20.6 4"/>'),
  DownloadImg: round(
    '#4b5a73',
    '<path d="M12 4.2v10.4M7.6 10.6l4.4 4.2 4.4-4.2M4.4 15.6v2.2c0 1 .8 1.8 1.8 1.8h11.6c1 0 1.8-.8 1.8-1.8v-2.2"/>',
  ),
  ShareImg: round(
    '#e0559b',
    '<rect x="3.8" y="4.8" width="16.4" height="14.4" rx="2.6"/><circle cx="8.8" cy="9.6" r="1.5"/><path d="m4.4 17 4.4-4 3 2.6 3.8-4.2 4.4 4.6"/>',
  ),
  KeltoInternCircle: round(
    '#2aa7c9',
    '<path d="M12 5 2.8 9.4 12 13.8l9.2-4.4z"/><path d="M6.6 11.6v4.6c1.5 1.5 3.3 2.2 5.4 2.2s3.9-.7 5.4-2.2v-4.6M21.2 9.4v5"/>',
  ),
  Collection: round('#f0b024', '<path d="m12 3.8 2.5 5.2 5.7.8-4.1 4 1 5.7-5.1-2.7-5.1 2.7 1-5.7-4.1-4 5.7-.8z"/>'),
  Complain: round('#e5733d', '<path d="M12 4.2 21 19.6H3zM12 10v4.4M12 17v.01"/>'),
  Delete: round(
    '#8a919c',
    '<path d="M4.4 7h15.2M9.4 7V4.6h5.2V7M6.4 7l.9 11.4c.1 1 .8 1.6 1.8 1.6h5.8c1 0 1.7-.6 1.8-1.6L17.6 7M10.2 10.8v5.4M13.8 10.8v5.4"/>',
  ),
})
