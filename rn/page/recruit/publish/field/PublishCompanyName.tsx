/*
 * Edits the company name of a position together with whether that name may be shown. Typing puts
 * the text into the form and asks for suggestions, while choosing one fills in both its text and
 * its number. Saving checks for a blank name, lets the server censor it, and then hands the fields
 * to the page that asked. Only a headhunter can type here; others see the name fixed, with a link
 * to apply for that identity.
 */
import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'
import { BackButton } from '@/components/bar/BackButton'
import { RightButton } from '@/components/bar/RightButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { SlideSwitch } from '@/components/choice/SlideSwitch'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useForm } from '@/core/form/useForm'
import { useLeave } from '@/core/form/useLeave'
import { useSending } from '@/core/form/useSending'
import { showDialog } from '@/core/message/showDialog'
import { usePageContext } from '@/core/page/PageContext'
import { useFieldPage } from '@/page/recruit/publish/data/fieldPages'
import { applyToBeHunter, censorJobQuery } from '@/page/recruit/publish/field/hunterIdentity'
import { type NameSuggestion, useNameSuggestions } from '@/page/recruit/publish/field/nameSuggestions'
import { SuggestedNames } from '@/page/recruit/publish/field/SuggestedNames'
import { TypedField } from '@/page/recruit/publish/field/TypedField'
import { serverPaths } from '@/page/recruit/serverPaths'

const { Heading, Block, SwitchLine, SwitchText, Words, Link } = makeParts(tokens => ({
  Heading: text({
    paddingTop: 16,
    paddingHorizontal: 16,
    fontSize: 24,
    fontWeight: '600',
    lineHeight: 34,
    color: tokens['common-primary'],
    backgroundColor: tokens['bg-card'],
  }),
  Block: view({ gap: 4, paddingVertical: 12, paddingHorizontal: 16, backgroundColor: tokens['bg-card'] }),
  SwitchLine: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 8 }),
  SwitchText: text({ fontSize: 16, lineHeight: 24, color: tokens['common-primary'] }),
  Words: text({ fontSize: 13, lineHeight: 20, color: tokens['common-secondary'] }),
  Link: text({ color: tokens['common-blue'] }),
}))

const longest = 50
/** The reason has been told. */
const refused = {}

/** The company of a position: the own one, or, for a headhunter, any. */
export default function PublishCompanyName() {
  const { auth_info } = usePageContext()
  const { fields, is_hunter: wasHunter, answer } = useFieldPage()
  // Starts from what the field page was given and turns true once an application succeeds, so the
  // field opens without leaving the page.
  const [is_hunter, setHunter] = useState(wasHunter)
  // A position without these fields starts with no name, number 0 and a public name. The ?? keeps
  // a stored is_public of 0, which || would turn into 1.
  const { values, errors, isChanged, set, submit } = useForm({
    initial: { company: fields.company ?? '', cid: fields.cid ?? 0, is_public: fields.is_public ?? 1 },
    check: ({ company }) => ({ company: company.trim() ? undefined : '请输入公司名称' }),
    async save({ company, cid, is_public }) {
      const name = company.trim()
      // Status 0 ends the save before anything is returned, so a refused name does not reach the
      // position. The trimmed name is what gets censored and what gets saved.
      if ((await censorJobQuery(auth_info, { company: name })).status === 0) throw refused
      return { company: name, cid, is_public }
    },
    onSaved: answer,
    onRefused: () => undefined,
  })
  const leave = useLeave(isChanged)
  const { sugList, showSug, getSug, hideSug } = useNameSuggestions(serverPaths.companySuggestions, { type: 8 })
  const { company, is_public } = values

  useEffect(() => {
    // Without the keyboard nobody is typing, so the suggestions make room for the switch or the
    // hint. The listener is removed on unmount, or it would go on calling hideSug.
    const listener = Keyboard.addListener('keyboardDidHide', hideSug)
    return () => listener.remove()
  }, [hideSug])

  const handleChangeText = (company: string) => {
    // The number of the company before is not that of this one.
    set({ company, cid: 0 })
    getSug(company)
  }
  // Sets the form directly and not through handleChangeText, which would put cid back to 0 and ask
  // for suggestions again. A suggestion without a number counts as 0.
  const chooseSug = ({ text, cid = 0 }: NameSuggestion) => {
    set({ company: text, cid })
    hideSug()
  }
  // With nothing changed there is nothing to censor or save, so the button just leaves.
  const handleSave = () => (isChanged ? submit() : leave())
  const { send: apply } = useSending(async () => {
    if (await applyToBeHunter(auth_info)) setHunter(true)
  })

  // The order of the cases below the field matters: an empty name shows nothing, open suggestions
  // come before the rest, and only then does the identity decide between switch and hint.
  return (
    <Page
      CustomTitleBar={
        <TitleBar
          title=""
          leftComponent={<BackButton onPress={leave} />}
          rightComponent={<RightButton onPress={handleSave}>保存</RightButton>}
        />
      }
    >
      <Heading accessibilityRole="header">公司名称</Heading>
      <TypedField
        accessibilityLabel="公司名称"
        placeholder="请输入公司名称"
        editable={is_hunter}
        maxLength={longest}
        returnKeyType="done"
        value={company}
        error={errors.company}
        onChangeText={handleChangeText}
        onSubmitEditing={hideSug}
      />
      {!company ? null : showSug ? (
        <SuggestedNames list={sugList} onChoose={chooseSug} />
      ) : is_hunter ? (
        <PublicCompany isPublic={is_public === 1} onValueChange={isPublic => set({ is_public: Number(isPublic) })} />
      ) : (
        <HunterHint apply={apply} />
      )}
    </Page>
  )
}

interface PublicProps {
  isPublic: boolean
  onValueChange: (isPublic: boolean) => void
}

/**
 * Holds no state of its own: a press reports the opposite of isPublic, and the page stores it as a
 * number, so true becomes 1 and false becomes 0.
 */
const PublicCompany = ({ isPublic, onValueChange }: PublicProps) => (
  <Block>
    <SwitchLine>
      <SwitchText>允许公开公司名称</SwitchText>
      <SlideSwitch
        accessibilityLabel="允许公开公司名称"
        switchOn={isPublic}
        duration={100}
        onPress={() => onValueChange(!isPublic)}
      />
    </SwitchLine>
    <Words>请如实填写招聘公司名称，以免影响职位审核；</Words>
    <Words>如果关闭此功能，公司名称将对外展示为“某公司”。</Words>
  </Block>
)

/**
 * The application is sent only after the dialog is confirmed; the cancel button has no handler and
 * changes nothing.
 */
function HunterHint({ apply }: { apply: () => unknown }) {
  const ask = () =>
    showDialog('申请成为猎头', '猎头身份可以填写非当前就职公司名称。\n请如实申请，以免影响职位审核和招聘效果。', [
      { text: '取消' },
      { text: '确定', onPress: () => void apply() },
    ])
  return (
    <Block>
      <Words>公司名称与当前就职公司保持一致，不可修改</Words>
      <Words>
        如是猎头，请点击
        <Link accessibilityRole="link" onPress={ask}>
          申请成为猎头
        </Link>
      </Words>
    </Block>
  )
}
