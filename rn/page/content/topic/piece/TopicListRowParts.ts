/*
 * Builds the parts of a block that lists topics: a head with a title and a link, then rows with a
 * name, a description and a button. Col takes the width that the fixed button leaves, and inside
 * it the name shrinks while icon and dot keep their size. Button and dot have round ends because
 * their radius is half their height: 14 of 28, and 2.5 of 5.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'

const row = { flexDirection: 'row', alignItems: 'center' } as const

/** A block of topics under a title, with the way to all of them beside it. */
export const TopicListRowParts = makeParts(tokens => ({
  Container: view({ padding: 16, backgroundColor: tokens['bg-card'] }),
  Title: text({ flex: 1, fontSize: 15, color: tokens['common-primary'] }),
  AllTopic: touchable(row),
  SubTitle: text({ fontSize: 13, color: tokens['common-secondary'] }),
  Row: touchable({ ...row, marginTop: 16 }),
  RowName: view(row),
  TopicName: text({
    flexShrink: 1,
    marginRight: 32,
    fontSize: 15,
    fontWeight: '700',
    lineHeight: 23,
    color: tokens['common-primary'],
  }),
  Icon: image({ width: 16, height: 16, marginRight: 4 }),
  TopicDes: text({ fontSize: 13, color: tokens['common-secondary'] }),
  Btn: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 52,
    height: 28,
    marginLeft: 20,
    borderRadius: 14,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  BtnTxt: text({ fontSize: 12, fontWeight: '500', textAlign: 'center', color: tokens['common-primary'] }),
  Col: view({ flex: 1 }),
  Dot: view({ width: 5, height: 5, marginLeft: 4, borderRadius: 2.5, backgroundColor: tokens['common-red'] }),
}))
