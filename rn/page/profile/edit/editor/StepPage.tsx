/*
 * Lays out one step's form in a scroll view with the finishing button below the fields, inside a
 * page without a title bar. It keeps no form state: the caller supplies the status, the sending
 * flag and what finishing does.
 */
import type { ReactNode, Ref } from 'react'
import { ScrollView } from 'react-native'
import { Button } from '@/components/button/Button'
import { Page } from '@/components/page/Page'
import { useTapOnce } from '@/core/util/useTapOnce'

interface Props {
  /**
   * Only 'error' matters: any other value, loading included, counts as success.
   */
  status: string
  reload: () => void
  scroll: Ref<ScrollView>
  /**
   * Chooses the button's label alone; a tap calls onDone either way.
   */
  isDone: boolean
  isSending: boolean
  onDone: () => void
  children: ReactNode
}

/** A form that is one of several steps: the page around them has the title bar. */
export const StepPage = ({ status, reload, scroll, isDone, isSending, onDone, children }: Props) => {
  const finish = useTapOnce(() => onDone())
  return (
    <Page showTitleBar={false} loaderStatus={status === 'error' ? 'error' : 'success'} onErrorClick={reload}>
      <ScrollView ref={scroll} keyboardShouldPersistTaps="handled" contentContainerStyle={{ paddingBottom: 32 }}>
        {children}
        <Button type="button_xl_block_blue_round" style={{ margin: 20 }} sending={isSending} onClick={finish}>
          {isDone ? '保存修改' : '完成'}
        </Button>
      </ScrollView>
    </Page>
  )
}
