import { Button } from '@/components/button/Button'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import { useIsNewLook } from '@/page/recruit/card/TalentCardFrame'

interface Props {
  title: string
  /** It stands below much else: there it is small, and its button wide. */
  isPart: boolean
  /** They are recommended for a position, not for a subscription. */
  isForJob: boolean
  onPress: () => void
}

const { Wide } = makeParts(() => ({ Wide: view({ gap: 20, paddingHorizontal: 24 }) }))

/** Nobody is recommended; there is a way to others. */
export function NoTalents({ title, isPart, isForJob, onPress }: Props) {
  const btnText = isForJob ? '搜人才' : '改条件'
  const isNew = useIsNewLook()
  if (!isPart || !isNew) return <EmptyPageView title={title} bgStyle={large} btnText={btnText} btnClick={onPress} />
  return (
    <Wide>
      <EmptyPageView
        title={title}
        subtitle={isForJob ? '主动搜索，找到更多合适的人才' : '放宽条件，找到更多合适的人才'}
        bgStyle={small}
      />
      <Button type="button_l_block_blue_round" pressThrottle={500} onClick={onPress}>
        {btnText}
      </Button>
    </Wide>
  )
}

const large = square(230)
const small = square(100)
