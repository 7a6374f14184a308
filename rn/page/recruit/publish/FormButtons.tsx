/*
 * Draws the bar at the foot of the form, with one main button and at times a second one beside it.
 * `buttonStatus` decides the words and what the second button does; the main one goes through
 * `handleSubmit` in each case. The component observes the store, so the bar follows a change of
 * status or of sending by itself.
 */
import { observer } from 'mobx-react-lite'
import { Button } from '@/components/button/Button'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { ifIphoneX } from '@/core/device/screen'
import { useTapOnce } from '@/core/util/useTapOnce'
import { handleClose, handleDelete } from '@/page/recruit/publish/closePosition'
import { usePublishStore } from '@/page/recruit/publish/data/PublishStore'
import { handleSubmit } from '@/page/recruit/publish/handleSubmit'

/**
 * The fade is 16 high and pulled up by 16, so it lies over the end of the fields and takes no room
 * of its own.
 */
const { Fade, Bar, Aside, Main } = makeParts(tokens => ({
  Fade: part(AngleGradient, { height: 16, marginTop: -16 }),
  Bar: view({
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 8,
    paddingBottom: ifIphoneX(34, 16),
    backgroundColor: tokens['bg-card'],
  }),
  Aside: view({ flex: 1 }),
  Main: view({ flex: 2 }),
}))

/** What can be done with the position: by whether it is new, closed or online. */
export const FormButtons = observer(function FormButtons() {
  const store = usePublishStore()
  // The fade's clear end is made by adding "00" as alpha, so this token has to be a hex colour of
  // six digits: `#FFFFFF` would become `#FFFFFF00`.
  const ground = useTheme().tokens['bg-card']
  const { buttonStatus, isSending, isAllowToModifyInfoFlag, route } = store
  // Some taps only open a question.
  const submit = useTapOnce(() => void handleSubmit(store))
  // The status is read at the tap: 2 deletes, any other closes.
  const actAside = useTapOnce(() => void (store.buttonStatus === 2 ? handleDelete : handleClose)(store))
  // This return has to stay below the hooks, which must run at each render.
  if (buttonStatus === 0) return null

  const submits = {
    1: route.publish_text || '发布',
    2: '保存并恢复招聘',
    3: isAllowToModifyInfoFlag ? '重新发布' : '保存修改',
  }
  // Status 1 has no second button, and the main one fills the bar. Otherwise they share it as 1 to
  // 2.
  const aside = { 1: undefined, 2: '删除', 3: '关闭职位' }[buttonStatus]
  return (
    <>
      <Fade colors={[`${ground}00`, ground]} pointerEvents="none" />
      <Bar>
        {aside ? (
          <Aside>
            <Button type="button_xl_block_gray_round" onClick={actAside}>
              {aside}
            </Button>
          </Aside>
        ) : null}
        <Main>
          <Button type="button_xl_block_blue_round" sending={isSending} onClick={submit}>
            {submits[buttonStatus]}
          </Button>
        </Main>
      </Bar>
    </>
  )
})
