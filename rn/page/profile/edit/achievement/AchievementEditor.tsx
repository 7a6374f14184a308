/*
 * Puts a title bar with a back button, a scrolling form and a save button around the rows passed
 * as children. It keeps no form values of its own: the caller reports the state through isChanged
 * and isSending, and taps come back to it through onSave and onDelete. The delete button is drawn
 * only when onDelete is given.
 */
import type { ReactNode } from 'react'
import { BackButton } from '@/components/bar/BackButton'
import { RightButton } from '@/components/bar/RightButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'
import { useLeave } from '@/core/form/useLeave'
import { useTapOnce } from '@/core/util/useTapOnce'

interface Props {
  title: string
  isChanged: boolean
  isSending: boolean
  onSave: () => void
  /** Only of what is stored. */
  onDelete?: () => void
  children: ReactNode
}

const { Form, Foot } = makeParts(() => ({
  Form: scrollView({ paddingBottom: 40 }),
  Foot: view({ marginTop: 32, marginHorizontal: 16 }),
}))

/** What the editors of projects and of certificates have around their rows. */
export function AchievementEditor({ title, isChanged, isSending, onSave, onDelete, children }: Props) {
  // Going back runs through this hook and not straight out of the page, because leaving has to
  // take unsaved edits into account.
  const leave = useLeave(isChanged)
  // Hooks have to run on every render, so the handler is made even without onDelete; the optional
  // call then does nothing.
  const askToDelete = useTapOnce(() => onDelete?.())
  return (
    <Page
      CustomTitleBar={
        <TitleBar
          title={title}
          leftComponent={<BackButton onPress={leave} />}
          rightComponent={onDelete ? <RightButton onPress={askToDelete}>删除</RightButton> : null}
        />
      }
    >
      <Form keyboardShouldPersistTaps="handled">
        {children}
        <Foot>
          <Button type="button_xl_block_blue_round" sending={isSending} onClick={onSave}>
            保存
          </Button>
        </Foot>
      </Form>
    </Page>
  )
}
