/*
 * Lists samples of the form rows, the search field and the nickname box, and exports them as one
 * array. Fields that are typed into are wrapped by `alive`, whose callback turns a typed text into
 * a change of `value`, because these components keep no text of their own. All but the nickname
 * box also pass through `onRows`, which puts their states on a stage.
 */
import { Image } from 'react-native'
import { InputRow } from '@/components/input/InputRow'
import { NicknameInput } from '@/components/input/NicknameInput'
import { SearchField } from '@/components/input/SearchField'
import { TextRow } from '@/components/input/TextRow'
import { TwoPartText } from '@/components/input/TwoPartText'
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { alive } from '@/components/sample/alive'
import { allOnStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import avatar from '@/resource/kit/people/avatar.png'

/**
 * Does nothing, but a row needs some `onPress` to pass a handler on to its tap box.
 */
const onPress = () => {}

/** Rows reach from edge to edge. */
const onRows = (samples: Samples): Samples => ({ ...samples, states: allOnStage(samples.states) })

/**
 * `TextRow` and `SearchField` require `onChangeText` by type, so their states must name one. In
 * `NicknameInput` it is optional, and its states go without.
 */
const typed = { onChangeText: () => {} }

/**
 * Some states differ by one prop to show a rule. `redCheck` colours the hint of 必填 but leaves 填好了
 * alone, as that row has a value. In 缺第二部分 the `secondHint` stands in red after the school;
 * without a `firstText` the whole row falls back to `valueHint`. The text of 太长了 has 14 characters
 * against a limit of 10, so its count reads "14/10".
 */
const samples: Samples[] = [
  onRows(
    samplesOf(InputRow, {
      没有填: { title: '姓名', onPress, bottomLine: <SeparatorLine1 style={{ marginHorizontal: 16 }} /> },
      必填: { title: '姓名', redCheck: true, onPress },
      填好了: { title: '姓名', redCheck: true, value: '欧阳若琳', onPress },
      要改: { title: '毕业时间', redForce: true, value: '2032 年 7 月', onPress },
      长文字: { title: '所在公司', value: '临江市新区远景智能供应链数据平台技术有限公司', onPress },
      没有箭头: { title: '手机号', value: '138 0000 0000', noArrow: true },
      不是文字: {
        title: '头像',
        value: <Image source={avatar} style={{ alignSelf: 'flex-end', width: 32, height: 32, borderRadius: 16 }} />,
        onPress,
      },
    }),
  ),
  onRows(
    samplesOf(TwoPartText, {
      两部分: { title: '学校', firstText: '临江理工大学', secondText: '本科', hasSecondText: true, onPress },
      缺第二部分: { title: '学校', firstText: '临江理工大学', hasSecondText: true, secondHint: '选择学历', onPress },
      只要第一部分: { title: '学校', firstText: '临江理工大学', onPress },
      没有填: { title: '学校', hasSecondText: true, valueHint: '请选择', onPress },
    }),
  ),
  onRows(
    samplesOf(
      alive(TextRow, change => ({ onChangeText: value => change({ value }) })),
      {
        没有填: { title: '自我介绍', value: '', placeholder: '让同行更了解你', maxLength: 100, ...typed },
        太长了: { title: '个性签名', value: '慢一点，比较快，也走得更远。', maxLength: 10, ...typed },
        有问题: {
          title: '工作描述',
          value: '加我微信，有好项目',
          maxLength: 500,
          error: '请不要留下联系方式',
          bottomLine: <SeparatorLine1 style={{ marginHorizontal: 16 }} />,
          ...typed,
        },
        不限字数: { title: '备注', value: '在行业峰会上认识的，\n聊过供应链的事。', ...typed },
      },
    ),
  ),
  onRows(
    samplesOf(
      alive(SearchField, change => ({ onChangeText: value => change({ value }) })),
      {
        没有填: { value: '', placeholder: '搜索同行', ...typed },
        填好了: { value: '产品经理', ...typed },
        长文字: { value: '一个比搜索框还要长出不少的关键词，后面的字也就看不见了', ...typed },
      },
    ),
  ),
  samplesOf(
    alive(NicknameInput, change => ({ onChangeText: value => change({ value }) })),
    {
      没有填: { value: '' },
      填好了: { value: '栖栖树上的小鸟' },
      长文字: { value: '一个比输入框还要长出不少的昵称，后面的字看不见了' },
    },
  ),
]
export default samples
