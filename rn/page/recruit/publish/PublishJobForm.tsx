/*
 * Puts together the page on which a position is made or edited. The page creates one store and
 * hands it down through `PublishProvider`; title, fields, buttons and dialogs read from it and do
 * not pass values to each other. `loadForm` fills the store before the fields are drawn, while the
 * tables are loaded beside it. Answers from the field pages come in through `useFieldAnswers`. The
 * parts that read changing state are observers, so the outer component need not be drawn again for
 * them.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import type { ScrollView } from 'react-native'
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { KeyboardSpacer } from '@/components/layout/KeyboardSpacer'
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { hearAll } from '@/core/events/broadcastOf'
import { useLeave } from '@/core/form/useLeave'
import { useRecord } from '@/core/list/useRecord'
import { usePageContext } from '@/core/page/PageContext'
import { PublishDialogs } from '@/page/recruit/publish/after/PublishDialogs'
import { PublishProvider, usePublishStore } from '@/page/recruit/publish/data/PublishStore'
import { FieldRow } from '@/page/recruit/publish/FieldRow'
import { FormButtons } from '@/page/recruit/publish/FormButtons'
import { getCardOptions, getSpecialCardOptions } from '@/page/recruit/publish/fieldsToDraw'
import { GenerationEntry } from '@/page/recruit/publish/GenerationEntry'
import { handleClosePage } from '@/page/recruit/publish/handleClosePage'
import { createPublishStore } from '@/page/recruit/publish/handleSubmit'
import { followFunction } from '@/page/recruit/publish/hiringDirections'
import { loadForm, loadTables } from '@/page/recruit/publish/loadForm'
import { keepDraft } from '@/page/recruit/publish/publishDraft'
import { RequirementRow } from '@/page/recruit/publish/RequirementRow'
import { useFieldAnswers } from '@/page/recruit/publish/useFieldAnswers'

const { Scroll, Card, Rows, Foot, Tip } = makeParts(tokens => ({
  Scroll: scrollView({ flex: 1 }),
  Card: view({ marginBottom: 12, borderRadius: 12, overflow: 'hidden', backgroundColor: tokens['bg-card'] }),
  // The line under the last row is cut off.
  Rows: view({ marginBottom: -1, paddingHorizontal: 16 }),
  Foot: view({ flexGrow: 1, justifyContent: 'flex-end', minHeight: 35, paddingBottom: 24 }),
  Tip: text({ fontSize: 12, lineHeight: 18, textAlign: 'center', color: tokens['common-tertiary'] }),
}))

/**
 * With `flexGrow` the content fills the screen even when the fields are few, and the foot, which
 * grows as well, then pushes the tip down to the bottom.
 */
const content = { flexGrow: 1, padding: 12 }

/** A new position, or one that is changed, closed or deleted. */
export default function PublishJobForm() {
  const page = usePageContext()
  // The initialiser runs once for a mounted page. A store made in the body would be new at each
  // render, and what had been filled in would be lost.
  const [store] = useState(() => createPublishStore(page))
  const loaded = useRecord({ fetcher: () => loadForm(store) })
  // The tables are not waited for. What `hearAll` returns is the effect's cleanup, so the
  // listeners end with the page.
  useEffect(() => {
    loadTables(store)
    return hearAll(followFunction(store), keepDraft(store))
  }, [store])
  useFieldAnswers(store)
  // The title is passed as a prop but is still drawn inside the provider, which it needs for the
  // store. The notice and the dialogs stand beside the loader and not in it, so they do not wait
  // for the record.
  return (
    <PublishProvider value={store}>
      <Page CustomTitleBar={<FormTitle />}>
        <RecordLoader record={loaded}>
          {() => (
            <>
              <FormFields />
              <FormButtons />
            </>
          )}
        </RecordLoader>
        <FreeNotice />
        <PublishDialogs />
      </Page>
    </PublishProvider>
  )
}

const FormTitle = observer(function FormTitle() {
  const store = usePublishStore()
  // Leaving is guarded only for an edited position with changes. For a new one the first argument
  // of `useLeave` is false, however much has been filled in.
  const isEdit = store.formType === 'edit'
  // Of a new position everything is kept.
  const leave = useLeave(isEdit && store.isChanged, { close: () => handleClosePage(store) })
  return <TitleBar title={isEdit ? '编辑职位' : '发布职位'} leftComponent={<BackButton onPress={leave} />} />
})

/**
 * Draws the fields in two cards, whose rows are chosen from the store's state by `getCardOptions`
 * and `getSpecialCardOptions`. The requirements come first in the second card, as one row of
 * cells.
 */
const FormFields = observer(function FormFields() {
  const store = usePublishStore()
  const scroll = useRef<ScrollView>(null)
  // The only field that is typed here lies at the end.
  const showTyped = () => void (store.isTyping && scroll.current?.scrollToEnd())
  // `showTyped` hangs on both events because the keyboard may change either size, and it does
  // nothing unless `isTyping` is set, so other changes leave the scroll position alone. With taps
  // "handled", a press on a row works while the keyboard is open and does not merely close it.
  return (
    <Scroll
      ref={scroll}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={content}
      // The keyboard takes the room below, or some of the page's height.
      onContentSizeChange={showTyped}
      onLayout={showTyped}
    >
      <GenerationEntry />
      <Card>
        <Rows>
          {getCardOptions(store, 1).map(field => (
            <FieldRow key={field} field={field} />
          ))}
        </Rows>
      </Card>
      <Card>
        <Rows>
          <RequirementRow />
          {[...getSpecialCardOptions(store), ...getCardOptions(store, 2)].map(field => (
            <FieldRow key={field} field={field} />
          ))}
        </Rows>
      </Card>
      <Foot>
        <Tip>*职位发布成功后，公司名称、职位名称、职位类别将无法修改</Tip>
      </Foot>
      <KeyboardSpacer />
    </Scroll>
  )
})

/** Told before the form begins, to who was sent here for a free position. */
const FreeNotice = observer(function FreeNotice() {
  const store = usePublishStore()
  // Serves the button and the dialog's own request to close alike. The dialog is shown by the
  // store's flag, so it stays until the flag is cleared.
  const close = () => store.update({ limitFreeVisible: false })
  return (
    <ConfirmDialog
      visible={store.limitFreeVisible}
      title="限免职位"
      contentText="你可以免费发布一个职位。"
      singleBtn
      onOk={close}
      onRequestClose={close}
    />
  )
})
