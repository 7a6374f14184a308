import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { ExpTitle } from '@/page/profile/frame/ExpLogo'

/** The first line of a card: the name with what belongs to it, and the way to change it. */
export const { TitleLine, Names, Name, Edit, EditWord } = makeParts(tokens => ({
  TitleLine: view({ flexDirection: 'row', justifyContent: 'space-between', gap: 8 }),
  Names: view({ flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 }),
  Name: part(ExpTitle, { maxWidth: '100%', fontSize: 18, lineHeight: 25, fontWeight: '500' }),
  Edit: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 25,
    borderRadius: 13,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  EditWord: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))
