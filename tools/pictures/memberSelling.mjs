import { emoji } from './emoji/emoji.mjs'
import { lettering } from './hand/lettering.mjs'
import { amber, brown, gold } from './hand/palette.mjs'
import { picture, place } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { cross, crown, info, lock, ring } from './shapes/signs.mjs'

const bolt = '<path d="M13.6 4 6.6 13.2h4.6L10.4 20l7-9.2h-4.6z"/>'

/** A text that cannot be read, on light ground and on dark. It begins at the left edge. */
const blurred = (text, width, height, size, radius) =>
  picture(
    width,
    height,
    `<defs><filter id="soft" x="-20%" y="-60%" width="140%" height="220%"><feGaussianBlur stdDeviation="${radius}"/></filter></defs><g filter="url(#soft)">${lettering(text, { x: 3 + ([...text].length * size) / 2, y: height / 2, size, colour: '#84878f' })}</g>`,
  )

/** A face that is not chosen. */
const pale = svg =>
  svg.replace(
    /(<svg[^>]*>)(.*)(<\/svg>)/s,
    '$1<defs><filter id="pale"><feColorMatrix type="saturate" values="0"/></filter></defs><g filter="url(#pale)" opacity=".6">$2</g>$3',
  )

const numbered = (name, texts, draw) => Object.fromEntries(texts.map((text, at) => [`${name}${at + 1}`, draw(text)]))

const offer = (width, height, [light, dark], shapes) =>
  picture(
    width,
    height,
    `<defs><linearGradient id="g"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient></defs><rect width="${width}" height="${height}" fill="url(#g)"/>${shapes}`,
  )
const line = (text, x, y, size, colour, weight) => lettering(text, { x, y, size, colour, weight })
const pill = (text, x, y, width, ground, ink) =>
  `<rect x="${x - width / 2}" y="${y - 14}" width="${width}" height="28" rx="14" fill="${ground}"/>${line(text, x, y, 13, ink, 600)}`
const golden = ['#fbefd9', '#f0d3a1']
const face = (x, y, r, colour) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="#fff" stroke="${gold}" stroke-width="3"/><g fill="${colour}"><circle cx="${x}" cy="${y - r * 0.26}" r="${r * 0.3}"/><path d="M${x - r * 0.56} ${y + r * 0.62}a${r * 0.56} ${r * 0.5} 0 0 1 ${r * 1.12} 0z"/></g>`

export const memberSelling = {
  fastContact: picture(
    32,
    28,
    `<rect width="32" height="28" rx="14" fill="${amber}"/>${place(solid(bolt, '#fff', 1.2), 18, 7, 5)}`,
  ),
  ...numbered('hiddenName', ['陈思远', '李未', '周明朗', '何以晴', '王珂', '赵怀之'], name =>
    blurred(name, 56, 24, 16, 3),
  ),
  ...numbered(
    'hiddenLine',
    ['上海·八年经验·硕士', '北京·五年经验·本科', '深圳·十年经验·本科', '杭州·六年经验·硕士'],
    text => blurred(text, 136, 18, 12, 2.5),
  ),
  /** Somebody who is out of reach, among people of the network. On light ground and on dark. */
  outOfReach: picture(
    258,
    200,
    `<circle cx="129" cy="100" r="92" fill="${gold}" opacity=".22"/><g stroke="${gold}" stroke-width="3" stroke-linecap="round" stroke-dasharray="1 9"><path d="M129 100 44 48M129 100l86-46M129 100l-80 58M129 100l82 62"/></g>${face(44, 48, 24, '#d9a85f')}${face(215, 54, 28, '#d9a85f')}${face(49, 158, 26, '#d9a85f')}${face(211, 162, 22, '#d9a85f')}<circle cx="129" cy="100" r="46" fill="${brown}"/>${place(stroke(lock, gold, 1.6), 44, 107, 76)}`,
  ),
  unlockMore: picture(237, 33, lettering('解锁更多人脉', { x: 118, y: 16, size: 27, colour: '#b07a2e', weight: 700 })),
  /** In tables, on light ground and on dark: what a member has not, and where there is more to read. */
  without: picture(20, 20, place(stroke(cross, '#84878f', 2.6), 12, 4, 4)),
  about: picture(16, 16, place(stroke(ring + info, '#84878f', 2), 14, 1, 1)),
  hiddenWord: blurred('高级产品总监', 80, 18, 12, 2.5),
  ...numbered('pale', ['angry', 'sad', 'dazed', 'smile', 'adoring'], name => pale(emoji[name])),
  /** Stand among the people of a search, as wide as the list. */
  exposure: offer(
    375,
    128,
    ['#2b6bff', '#7a5cff'],
    `<circle cx="336" cy="20" r="74" fill="#fff" opacity=".08"/><circle cx="300" cy="112" r="46" fill="#fff" opacity=".08"/>${line('让更多人看到你', 98, 44, 20, '#fff')}${line('曝光加速，主动来认识你的人更多', 116, 70, 12, '#fff', 400)}${pill('立即曝光', 62, 98, 84, '#fff', '#2b5cff')}`,
  ),
  deepLock: offer(
    375,
    80,
    golden,
    `${place(stroke(lock, brown, 1.8), 24, 20, 28)}${line('开通会员，查看更多人脉', 142, 40, 15, brown)}${pill('去开通', 318, 40, 76, brown, gold)}`,
  ),
  /** At the top of the panel that narrows a search. */
  membership: offer(
    343,
    64,
    golden,
    `${place(solid(crown, brown, 1.2), 26, 16, 19)}${line('开通会员，用更多条件精准找人', 148, 32, 13.5, brown)}${pill('购买会员', 288, 32, 78, brown, gold)}`,
  ),
}
