/*
 * Builds three page-sized sample scenes, a permission page, an input form and a page with a model
 * article, and exports them with their names and states. The style parts bring the layout, while
 * the scenes add many of the colours themselves. Two scenes are ready-made elements, and the form
 * is a component because its input holds state.
 */
import { useState } from 'react'
import { TextInput, View } from 'react-native'
import { onLight } from '@/components/sample/onLight'
import type { Samples } from '@/components/sample/Samples'
import { washPicture } from '@/components/sample/washPicture'
import { Text } from '@/core/theme/Text'
import { AuthorizePageStyles as authorize } from '@/styles/content/AuthorizePageStyles'
import { HeaderSamplePageStyles as page } from '@/styles/content/HeaderSamplePageStyles'
import { styles as form } from '@/styles/content/InputFormStyles'

/**
 * The colours of the background, the description, the button and its label are given here, next to
 * the parts that use them.
 */
const authorizePage = (
  <authorize.Contaier>
    <authorize.BottomBackground style={{ backgroundColor: '#F4F5FA' }} />
    <authorize.Content>
      <authorize.Tip>同步你的工作日历</authorize.Tip>
      <authorize.Describe style={{ color: '#6E727A' }}>约面试时，会自动避开你的会议</authorize.Describe>
      <authorize.AuthorizeButton style={{ backgroundColor: '#0052FF' }}>
        <authorize.AuthorizeText style={{ color: '#FFFFFF' }}>同意并授权</authorize.AuthorizeText>
      </authorize.AuthorizeButton>
    </authorize.Content>
  </authorize.Contaier>
)

/**
 * The input is controlled: each change goes through setWords and comes back as value. Without that
 * round trip the typed text would not stay. In the style arrays the scene's colours come last, so
 * they win over the same keys in the shared styles.
 */
function Form() {
  const [words, setWords] = useState('')
  // The submit label is a Text with the role of a button and no press handler, so the scene shows
  // only its look.
  return (
    <View style={[form.wrapper, { paddingHorizontal: 16 }]}>
      <Text style={[form.textTitle, { color: '#15161F' }]}>你希望这个话题聊些什么？</Text>
      <View style={[form.inputWrapper, { backgroundColor: '#F4F5FA' }]}>
        <TextInput
          multiline
          value={words}
          onChangeText={setWords}
          placeholder="比如：第一次带新人，怎么给反馈"
          placeholderTextColor="#AFB1BC"
          style={[form.input, { color: '#15161F' }]}
        />
      </View>
      <Text style={[form.textTip, { color: '#AFB1BC' }]}>被采纳后，会通知你来写第一条</Text>
      <Text accessibilityRole="button" style={[form.btn, { color: '#FFFFFF', backgroundColor: '#0052FF' }]}>
        提交
      </Text>
    </View>
  )
}

/**
 * The index is one less than the picture's number: scenes[0] is 1.svg, the title image, and
 * scenes[1] is 2.svg, the content image.
 */
const scenes = [1, 2].map(number => ({ uri: `/api/pictures/post/51001/${number}.svg` }))

const samplePage = (
  <>
    <page.HeaderBg source={washPicture('#9DBBFF', '#E6EEFF', [890, 455])}>
      <Text style={{ padding: 24, fontSize: 24, lineHeight: 34, fontWeight: 'bold', color: '#15161F' }}>
        好文章，从一段真实的经历开始
      </Text>
    </page.HeaderBg>
    <page.SampleWrap>
      <page.Card>
        <page.Title>写一篇能被看到的文章</page.Title>
        <page.Description>
          有经历、有数字的内容，平均多 <page.BlueTxt>3.2 倍</page.BlueTxt> 的同行会读完
        </page.Description>
      </page.Card>
      <page.TitleImage source={scenes[0]} />
      <View style={{ height: 12 }} />
      <page.ContentImage source={scenes[1]} aspectRatio={4 / 3} />
      <page.Message style={{ marginVertical: 16 }}>这是一位产品经理上周写的</page.Message>
    </page.SampleWrap>
  </>
)

/**
 * Two scenes ask for a fixed height, 480 and 900, and the form leaves the height to onLight.
 */
const samples: Samples[] = [
  { name: 'AuthorizePageStyles', states: { 日历: onLight(authorizePage, { height: 480 }) } },
  { name: 'InputFormStyles', states: { 征集: onLight(<Form />) } },
  { name: 'HeaderSamplePageStyles', states: { 范文: onLight(samplePage, { height: 900, ground: '#F4F5FA' }) } },
]
export default samples
