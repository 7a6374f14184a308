import { touchable, view } from '@/components/parts/Part'

/** What both search headers have. */
export const searchHeader = {
  SearchHeaderWrapper: view({ flexDirection: 'row', alignItems: 'center', height: 44, paddingHorizontal: 10 }),
  BackBtn: touchable({ alignItems: 'center', justifyContent: 'center', width: 36, height: 36 }),
}
