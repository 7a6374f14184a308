import type { Sign } from '../../api/pictures/signs'

/** The moods to choose from: the picture and the name of each. */
export const moodNames: [picture: Sign, name: string][] = [
  ['proud', '小得意'],
  ['glad', '开心'],
  ['calm', '平静'],
  ['tired', '没电了'],
  ['thinking', '纠结'],
  ['busy', '忙到飞起'],
  ['moved', '被暖到'],
  ['angry', '有点气'],
  ['sad', '低落'],
  ['surprised', '惊到了'],
  ['hopeful', '满怀期待'],
  ['lazy', '只想躺平'],
]
