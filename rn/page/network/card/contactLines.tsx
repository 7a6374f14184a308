/*
 * Small builders for the text lines of a person's card. They work only from what is passed in and
 * don't read the card context. The companies, names and roles come from helpers, and
 * `highlight_words` goes on untouched to `HighlightedLine`. `getLine2` differs from the rest: it
 * returns a plain string, which `CardLights` falls back on when the server gives no lights.
 */
import { getContactVImageByUser } from '@/components/member/getContactVImageByUser'
import { HigVipNameAfterIcon } from '@/components/member/HigVipNameAfterIcon'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { getCmfs, getRelationDescArr } from '@/page/network/card/lightLines'
import { HighlightedLine } from '@/page/network/card/parts/HighlightedLine'
import { careerOf, roleOf } from '@/page/network/card/parts/identityText'
import { LoginTimeLabel } from '@/page/network/card/parts/LoginTimeLabel'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

export interface LineProps {
  contact: ContactCardData
  /** They stand out in the texts. */
  highlight_words?: string | readonly string[]
  /** Searches for people by a word of the card. */
  onClick?: (word: string) => void
}

const { Row, Role, Field, FieldName, CommonText } = makeParts((tokens, isDark) => ({
  Row: view({ flexDirection: 'row', alignItems: 'center' }),
  Role: text({ fontSize: 12, lineHeight: 17 }),
  Field: touchable({
    alignSelf: 'flex-start',
    maxWidth: '100%',
    marginTop: 4,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: tokens['common-blue-bg'],
  }),
  FieldName: text({ fontSize: 12, lineHeight: 20, color: isDark ? tokens['common-blue'] : '#1963ff' }),
  CommonText: text({ marginTop: 4, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

const apart = { marginTop: 2 }
const verified = { isUIV6: true }

/**
 * The highlighted name wins when it is there. Only null or undefined falls back to `contact.name`,
 * so an empty highlighted name stays empty.
 */
export const NameAndLoginTimeLine = ({ contact, highlight_words }: LineProps) => (
  <Row>
    <HighlightedLine isName text={contact.highlight_info?.name ?? contact.name} words={highlight_words} />
    <HigVipNameAfterIcon card={contact} />
    <LoginTimeLabel {...contact} />
  </Row>
)

/**
 * The career carries the line: without one the verification and the role are left out as well, and
 * the result is null.
 */
export function companyPositionAndJudgeLine({ contact, highlight_words }: LineProps) {
  const career = careerOf(contact)
  const role = roleOf(contact)
  return career ? (
    <Row>
      <HighlightedLine text={career} words={highlight_words} />
      {getContactVImageByUser({ userInfo: contact, componentParams: verified })}
      {role ? <Role style={{ color: role.color }}>{` ·${role.label}`}</Role> : null}
    </Row>
  ) : null
}

export const AbstractLine = ({ contact, highlight_words }: LineProps) => (
  <HighlightedLine text={contact.abstract} words={highlight_words} style={apart} />
)

/**
 * The pill is drawn even when the tag is missing, so the caller decides whether there is something
 * to show. Without `onClick` it is disabled and is not announced as a button.
 */
export const majorTagLine = ({ contact: { major_tag = '' }, onClick }: LineProps) => (
  <Field disabled={!onClick} accessibilityRole={onClick ? 'button' : 'none'} onPress={() => onClick?.(major_tag)}>
    <FieldName numberOfLines={1}>{major_tag}</FieldName>
  </Field>
)

export const ContactCardCommonTextLine = ({ text }: { text: string }) => (
  <CommonText numberOfLines={1}>{text}</CommonText>
)

/**
 * Takes the card itself, not an object with `contact` like the lines above. A missing sentence
 * still gives the pair of quotation marks.
 */
export const oneSentenceLine = ({ one_sentence = '' }: ContactCardData) => (
  <ContactCardCommonTextLine text={`“${one_sentence}”`} />
)

/** What joins the viewer and a person, in one text: its parts stand between "，". */
export function getLine2(card: ContactCardData, hasFriends = false, hasField = false) {
  // With '设计' and 'UI' this is '设计·UI'; if one is missing, the other stands without the dot.
  const field = [card.profession, card.major].filter(Boolean).join('·')
  // `hasField && field` may be false or empty, which the filter removes before joining. Relations
  // '同事，校友' with a `cmf` of 3 and `hasFriends` give '同事，校友，3个共同好友'.
  return [...getRelationDescArr(card), ...(hasFriends ? getCmfs(card.cmf) : []), hasField && field]
    .filter(Boolean)
    .join('，')
}
