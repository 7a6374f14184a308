/*
 * Draws the frame around a sign-up page's own rows: a scroll view with optional headings above
 * them and the submit button below. The pages hand in only texts and rows; the button takes the
 * editor from context and reads the record through selectors. A press runs the shared save, and
 * the label follows from whether another page comes next.
 */
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'
import { checkInfoFilled, pageNumbers } from '@/page/profile/register/complete/checkInfoFilled'
import { useNewcomer, useNewcomerEditor, useNewcomerSending } from '@/page/profile/register/complete/NewcomerRoot'
import { isStudying } from '@/page/profile/register/complete/newcomerInfo'
import { nextPageNumber } from '@/page/profile/register/complete/newcomerRoute'
import { useNewcomerSave } from '@/page/profile/register/complete/useNewcomerSave'

interface Props {
  title?: string
  subTitle?: string
  children: ReactNode
}

const { Content, Title, SubTitle, Submit, SubmitText } = makeParts((tokens, isDark) => ({
  Content: scrollView({ paddingTop: 12, paddingHorizontal: 38, paddingBottom: 40 }),
  Title: text({ fontSize: 28, lineHeight: 38, fontWeight: 'bold', color: tokens['common-primary'] }),
  SubTitle: text({ marginTop: 6, marginBottom: 28, fontSize: 15, lineHeight: 22, color: tokens['common-secondary'] }),
  Submit: touchable(
    { alignItems: 'center', justifyContent: 'center', height: 52, borderRadius: 26, backgroundColor: '#3B7AFF' },
    { disabled: { backgroundColor: isDark ? tokens['btn-disabled-bg'] : '#D1E0FF' } },
  ),
  SubmitText: text(
    { fontSize: 18, fontWeight: 'bold', color: 'white' },
    { disabled: { color: isDark ? tokens['common-disabled'] : 'white' } },
  ),
}))

export const { Line } = makeParts(tokens => ({
  Line: view({ height: 0.5, backgroundColor: tokens['common-border'] }),
}))

const { BasicInfo, CompanyPosition, RichInfo } = pageNumbers

/** A page of the sign-up: what it asks for, its rows, and the button that leads on. */
export function PageFrame({ title, subTitle, children }: Props) {
  // With "handled", a tap on a row or on the button counts at once while the keyboard is open,
  // instead of being spent on closing it.
  return (
    <Content keyboardShouldPersistTaps="handled">
      {title ? <Title accessibilityRole="header">{title}</Title> : null}
      {subTitle ? <SubTitle>{subTitle}</SubTitle> : null}
      {children}
      <SubmitButton />
    </Content>
  )
}

/**
 * The selectors live here and not in PageFrame, so a change in their values redraws the button and
 * leaves the frame and its rows alone.
 */
function SubmitButton() {
  const { pageNumber, route } = useNewcomerEditor()
  const save = useNewcomerSave()
  const isSending = useNewcomerSending()
  // Runs silently, without the toast argument, because a selector is run again as the store
  // changes. It yields a boolean, so typing on in a field that is already filled does not redraw
  // the button.
  const isFilled = useNewcomer(info => checkInfoFilled({ pageNumber, info }))
  const isStudent = useNewcomer(isStudying)
  // Zero means that no page follows. The record counts here as well as the route, so the label can
  // change while the page is being filled in.
  const isLast = useNewcomer(info => nextPageNumber(route, info) === 0)
  return (
    <Submit
      activeOpacity={0.8}
      disabled={!isFilled}
      aria-busy={isSending}
      style={{ marginTop: spaceAbove(pageNumber, Boolean(route.identityStyle)) }}
      onPress={save}
    >
      <SubmitText disabled={!isFilled}>{submitText(pageNumber, isLast, isStudent)}</SubmitText>
    </Submit>
  )
}

/**
 * Page 4 gets 40 and page 1 gets 50. Page 2 gets 50 with identityStyle and 114 without it; page 3
 * gets 114.
 */
function spaceAbove(pageNumber: number, identityStyle: boolean) {
  if (pageNumber === RichInfo) return 40
  return pageNumber === BasicInfo || (pageNumber === CompanyPosition && identityStyle) ? 50 : 114
}

/**
 * Being last is tested first, so the student's label appears just where the flow ends: a student
 * whose last page is 2 reads 完成，去找同学, while one with a page still to come reads 下一步.
 */
function submitText(pageNumber: number, isLast: boolean, isStudent: boolean) {
  if (!isLast) return '下一步'
  if (pageNumber === RichInfo) return '完成'
  return isStudent ? '完成，去找同学' : '完成注册'
}
