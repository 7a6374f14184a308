// Companies that recruiters look for together.
const groups = [
  ['百度,阿里,腾讯', 'BAT'],
  ['今日头条,美团,滴滴,京东,字节跳动', 'TMDJ'],
] as const

/**
 * '百度,阿里,腾讯,华为' becomes 'BAT,华为'. The names must stand in exactly this order, or the text stays as
 * it is.
 */
export const handleFormatCompanysToShort = <Text extends string | undefined>(companies: Text) =>
  groups.reduce<string | undefined>((text, [long, short]) => text?.replaceAll(long, short), companies) as Text

/**
 * The way back: 'BAT,华为' gets its three names again, and undefined stays undefined.
 */
export const handleFormatCompanysToText = <Text extends string | undefined>(companies: Text) =>
  groups.reduce<string | undefined>((text, [long, short]) => text?.replaceAll(short, long), companies) as Text
