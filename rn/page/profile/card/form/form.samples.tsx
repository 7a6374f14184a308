/*
 * Gathers sample states of the form and its parts: empty, after a try to save, filled in, on pages
 * of the registration, and single cells and blocks of text. Whole forms go through `Form`, which
 * plays the page that owns the card, so a choice made in them shows. Single cells get fixed props
 * and a press that does nothing. The field for an amount is made `alive` instead, so that typing
 * and the change of unit come back as props.
 */
import { useState } from 'react'
import { alive } from '@/components/sample/alive'
import { allOnStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import type { BusinessCard } from '@/page/person/card/complete_business_card'
import { CardForms } from '@/page/profile/card/form/CardForms'
import { CardTime, ExpTime } from '@/page/profile/card/form/dateItems'
import { FormCell, RegisterFormCell, TwoPartRegisterFormCell } from '@/page/profile/card/form/FormCell'
import type { FormParams, FormPart } from '@/page/profile/card/form/FormItem'
import { InputWithOption } from '@/page/profile/card/form/InputWithOption'
import { Avatar, genderFormItem, realnameFormItem } from '@/page/profile/card/form/personItems'
import { Company, Location, Major, Position, Profession } from '@/page/profile/card/form/pickerItems'
import { RegisterAvatar, RegisterGender, RegisterHeaderInfoFilled } from '@/page/profile/card/form/registerItems'
import { DividerLine, InfoHeader, PartingLine, SlogenContent, TipContent } from '@/page/profile/card/form/textBlocks'

/**
 * A job that still goes on: it has a `start_date` and no `end_date`, so `ExpTime` shows 2020-07
 * and `toDate`.
 */
const person: BusinessCard = {
  realname: '林晚',
  gender: 2,
  company: '临江市新区远景智能供应链数据平台技术有限公司',
  position: '产品经理',
  profession2: [[{ code: '01', name: 'IT互联网', level: 1 }]],
  province: '浙江',
  city: '杭州',
  start_date: '2020-07',
}

interface Props {
  forms: readonly FormPart[]
  card?: BusinessCard
  params?: FormParams
  saveClicked?: boolean
}

/** A form whose page keeps what is chosen. */
function Form({ card = {}, ...form }: Props) {
  // `card` fills the state at the first drawing only. Another `card` later would change
  // `oldUserInfo`, but not what is being edited.
  const [userInfo, setUserInfo] = useState(card)
  // Merges into the latest state, not into the one this function was made with: a tap on
  // `Profession` can update twice in a row, and the second change must not undo the first.
  const updateInfo = (fields: BusinessCard) => setUserInfo(before => ({ ...before, ...fields }))
  return <CardForms {...form} userInfo={userInfo} oldUserInfo={card} updateInfo={updateInfo} />
}

/**
 * The lines are elements in an array, so React wants a key on each of them; the entries are plain
 * objects.
 */
const job = [Company, <DividerLine key="1" />, Position, <PartingLine key="2" />, Profession, Major, Location]
/**
 * `CardTime` and `ExpTime` share the id `time` but read different fields: the first looks at the
 * `__card_` dates before the card's experience, the second takes `start_date` and `end_date`
 * directly.
 */
const all = [Avatar, realnameFormItem(), genderFormItem(), ...job, CardTime, ExpTime]
/**
 * How these two look depends on `regPage`: on pages 2 and 4 the picture cannot be tapped, and on
 * page 4 the lines tell of the studies in `exp`.
 */
const head = [RegisterAvatar, RegisterHeaderInfoFilled]
const onPress = () => {}

/**
 * Only `states` is replaced; the rest of the samples is passed on as it was.
 */
const onRows = (samples: Samples): Samples => ({ ...samples, states: allOnStage(samples.states) })

export default [
  {
    name: 'CardForms',
    states: allOnStage({
      没有填: <Form forms={all} />,
      保存过: <Form forms={all} saveClicked />,
      填好了: <Form forms={all} card={person} />,
      注册: <Form forms={[RegisterAvatar, RegisterGender, Company]} params={{ regPage: 1, registerForm: true }} />,
      注册第二页: <Form forms={head} card={person} params={{ regPage: 2 }} />,
      注册第四页: (
        <Form forms={head} card={person} params={{ regPage: 4, exp: { school: '临江理工大学', degree: 1 } }} />
      ),
    }),
  },
  onRows(
    samplesOf(FormCell, {
      没有填: { title: '公司', onPress },
      必填: { title: '公司', redCheck: true, onPress },
      要改: { title: '公司', value: '加我微信', forceRed: true, onPress },
      没有箭头: { title: '手机号', value: '138 0000 0000', noArrow: true },
    }),
  ),
  onRows(
    samplesOf(RegisterFormCell, {
      没有填: { title: '公司', valueHint: '请选择', onPress },
      填好了: { title: '公司', value: person.company, onPress },
    }),
  ),
  onRows(
    samplesOf(TwoPartRegisterFormCell, {
      两部分: { title: '学校', firstText: '临江理工大学', secondText: '本科', hasSecondText: true, onPress },
      缺第二部分: { title: '学校', firstText: '临江理工大学', hasSecondText: true, secondHint: '学历', onPress },
      没有填: { title: '学校', hasSecondText: true, valueHint: '请选择', onPress },
    }),
  ),
  samplesOf(
    alive(InputWithOption, (change, { rightText }) => ({
      onChangeText: value => change({ value }),
      // Goes back and forth between two units: 元/月 becomes 元/天, and anything else becomes 元/月.
      onPressRight: () => change({ rightText: rightText === '元/月' ? '元/天' : '元/月' }),
    })),
    { 金额: { value: '', valueHint: '期望薪资', rightText: '元/月', onChangeText: onPress, onPressRight: onPress } },
  ),
  samplesOf(TipContent, { 提示: { children: '让同事和同行更容易认出你' } }),
  samplesOf(SlogenContent, { 口号: {} }),
  onRows(samplesOf(InfoHeader, { 标题: { title: '基本信息' } })),
]
