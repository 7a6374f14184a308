/** The number that a text gives, always the same one. */
export const reduceCode = (text = '') => {
  let sum = 0
  for (let at = 0; at < text.length; at++) sum += text.charCodeAt(at)
  return sum
}

/** The address of the same small picture, blurred. */
export const resetBlurAvatar = (avatar = '') => avatar.replace(/-a160$/, '?imageMogr2/thumbnail/160/blur/14x14')
