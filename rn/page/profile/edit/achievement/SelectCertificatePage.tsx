/*
 * Lets the member choose the name of a certificate from fetched sections, or open an input page to
 * write one. The choice is not returned by navigation: it is sent through certificateNamed, to
 * which the editor below listens, and then this page goes back. NameList turns the sections and
 * the search word into one flat list of headings and names, and reports a tap through onChoose.
 */
import { useCallback, useMemo } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { SearchField } from '@/components/input/SearchField'
import { useKeyword } from '@/components/input/useKeyword'
import { KTFlatList } from '@/components/list/KTFlatList'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useRecord } from '@/core/list/useRecord'
import { goBack } from '@/core/navigation/goBack'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { certificateNamed } from '@/page/profile/edit/achievement/achievementEvents'
import {
  type CertificateSection,
  fetchCertificateNames,
  linesOf,
} from '@/page/profile/edit/achievement/certificateNames'
import { useCertificateNameInput } from '@/page/profile/edit/achievement/useCertificateNameInput'
import { UserInputGuideType } from '@/page/profile/edit/field/inputConfig'

const { Head, Row, Name, Custom } = makeParts(tokens => ({
  Head: text({ marginTop: 20, marginHorizontal: 16, fontSize: 13, lineHeight: 20, color: tokens['common-tertiary'] }),
  Row: touchable({
    paddingVertical: 14,
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: tokens['common-border'],
  }),
  Name: text({ fontSize: 16, lineHeight: 22, color: tokens['common-primary'] }),
  Custom: text({ fontSize: 16, lineHeight: 22, color: tokens['common-link'] }),
}))

/**
 * Tells the input page that a certificate name is to be written. It does not depend on the page,
 * so it is made once.
 */
const query = { input_type: UserInputGuideType.Certificate, animation_disabled: 1, transparent: 1 }

/** Which certificate it is: one of those that everybody knows, or a name of the member's own. */
export default function SelectCertificatePage() {
  const context = usePageContext()
  const { tokens } = useTheme()
  // Loaded whole and filtered in NameList, so searching sends no request of its own.
  const names = useRecord({ fetcher: fetchCertificateNames })
  // Covers the other way to a name, the one written on the input page. After that this page closes
  // as well, just as after a choice from the list.
  useCertificateNameInput(context.react_id)
  // The name is sent before the page goes back. The guard keeps a double tap from sending it and
  // going back twice.
  const choose = useTapOnce((level2Name: string) => {
    certificateNamed.send({ level2Name })
    goBack(context.react_id)
  })
  return (
    <Page pageTitle="选择证书" wrapperStyle={{ backgroundColor: tokens['bg-card'] }}>
      <Row activeOpacity={0.6} onPress={() => openSchemaThrottle(context, screenRoute('ProfileInfoInput', query))}>
        <Custom>自定义添加证书</Custom>
      </Row>
      <RecordLoader record={names}>{sections => <NameList sections={sections} onChoose={choose} />}</RecordLoader>
    </Page>
  )
}

/**
 * Taken from linesOf, so the rows follow whatever that function returns.
 */
type Line = ReturnType<typeof linesOf>[number]

/**
 * A heading and a name may have the same text; isHead in the key keeps the two apart. Within one
 * kind the key rests on the name alone.
 */
const keyOf = ({ name, isHead }: Line) => `${isHead} ${name}`

/**
 * A component of its own because it needs hooks, which could not be called in the function that
 * RecordLoader gets as its child. The search text therefore also lives here and not in the page.
 */
function NameList({ sections, onChoose }: { sections: CertificateSection[]; onChoose: (name: string) => void }) {
  // text is what the field shows, keyword what the list is filtered by. This text hides the
  // imported builder of the same name inside the component.
  const { text, type, keyword } = useKeyword()
  // A heading stays only if a name below it matches: 'pmp' on 管理 with PMP and NPDP, and 语言 with
  // 翻译, leaves 管理 and PMP. Typing that does not change keyword does not filter again.
  const lines = useMemo(() => linesOf(sections, keyword), [sections, keyword])
  const renderLine = useCallback(
    ({ item: { name, isHead } }: ListRenderItemInfo<Line>) =>
      isHead ? (
        <Head>{name}</Head>
      ) : (
        <Row activeOpacity={0.6} onPress={() => onChoose(name)}>
          <Name>{name}</Name>
        </Row>
      ),
    [onChoose],
  )
  return (
    <>
      <SearchField value={text} onChangeText={type} placeholder="搜索证书" />
      <KTFlatList
        data={lines}
        keyExtractor={keyOf}
        keyboardShouldPersistTaps="handled"
        renderItem={renderLine}
        ListEmptyComponent={<BlockLoader status="empty" emptyText="没有找到，可以自定义添加" />}
      />
    </>
  )
}
