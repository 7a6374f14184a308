import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { AlertBar } from '@/page/member/piece/AlertBar'

const { Top } = makeParts(() => ({ Top: view({ position: 'absolute', top: 0, left: 0, zIndex: 2, width: '100%' }) }))

/** The same in blue, over the top of what it stands in. */
export const TopAlertBar = ({ text = '', icon = '' }: { text?: string; icon?: string }) => (
  <Top>
    <AlertBar text={text} icon={icon} color="#0052ff" backgroundColor="#e7ecfa" />
  </Top>
)
