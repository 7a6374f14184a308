import type { ReactNode, Ref } from 'react'
import { ScrollView } from 'react-native'
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { EditorRoute } from '@/page/profile/edit/editor/editorRoute'
import { ExpNormalSceneTitleBar } from '@/page/profile/edit/form/ExpNormalSceneTitleBar'
import { PicturedHead } from '@/page/profile/edit/form/PicturedHead'

interface Props {
  title: string
  status: string
  /** Without it the form has a button of its own. */
  saveText?: string
  onSave?: () => void
  /** A position has opened it, or the way to a résumé: it is closed, where others go back. */
  isScene?: boolean
  /** What the form was opened with. A guide may ask for a head with a picture. */
  route?: EditorRoute
  onClosePage: () => void
  /** What is stored can be deleted. */
  onDelete?: () => void
  reload: () => void
  scroll?: Ref<ScrollView>
  children: ReactNode
}

const { Save, SaveText, Delete, DeleteText } = makeParts(tokens => ({
  Save: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 52,
    marginRight: 6,
    height: 28,
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: tokens['common-main'],
  }),
  SaveText: text({ fontSize: 12, fontWeight: '500', color: tokens['common-text-white'] }),
  Delete: touchable({ alignItems: 'center', marginTop: 12, paddingVertical: 18, backgroundColor: tokens['bg-card'] }),
  DeleteText: text({ fontSize: 16, color: tokens['common-red'] }),
}))

/** The page around a form. It shows the form at once; only what is stored and cannot be had keeps it away. */
export function EditorPage({ title, status, saveText, onSave, isScene, route, onClosePage, onDelete, ...page }: Props) {
  const askToDelete = useTapOnce(() => onDelete?.())
  const saveButton =
    saveText && status !== 'error' ? (
      <Save onPress={onSave} hitSlop={{ top: 8, bottom: 8, left: 8, right: 8 }}>
        <SaveText>{saveText}</SaveText>
      </Save>
    ) : null
  return (
    <Page
      loaderStatus={status === 'error' ? 'error' : 'success'}
      onErrorClick={page.reload}
      CustomTitleBar={
        route?.headerShowBgImage ? (
          <PicturedHead title={route.title || title} subTitle={route.subTitle} onClose={onClosePage}>
            {saveButton}
          </PicturedHead>
        ) : isScene ? (
          <ExpNormalSceneTitleBar
            showFixedTitleBar
            state={{}}
            title={title}
            status={status}
            rightText={saveText}
            onClose={onClosePage}
            onDone={() => onSave?.()}
          />
        ) : (
          <TitleBar title={title} leftComponent={<BackButton onPress={onClosePage} />} rightComponent={saveButton} />
        )
      }
    >
      <ScrollView ref={page.scroll} keyboardShouldPersistTaps="handled" contentContainerStyle={{ paddingBottom: 32 }}>
        {page.children}
        {onDelete ? (
          <Delete activeOpacity={0.6} onPress={askToDelete}>
            <DeleteText>删除这段经历</DeleteText>
          </Delete>
        ) : null}
      </ScrollView>
    </Page>
  )
}
