import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { forRun } from '@/core/storage/runMemory'

const layout = forRun(() => ({ hasCardTag: false }))

/** For callers who name it: with the tag of a business card the modules that are drawn from then on stand closer. */
export const setBusinessCardTag = (isShown: boolean) => {
  layout().hasCardTag = isShown
}

/** The room around a module and at its sides. */
export const modelWrapper = () => ({
  marginTop: px2dpBy393(layout().hasCardTag ? 8 : 10),
  paddingHorizontal: px2dpBy393(4),
})
