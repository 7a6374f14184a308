/*
 * Draws a share poster from one AwesomeShare inside a CaptureFrame, so that the holder of the ref
 * can turn it into an image. Which fields are filled decides what it shows: a poster_url makes it
 * an invitation to a live stream, a position adds a box for the job, and without either the
 * company stands alone. It keeps no state and never captures by itself; the caller picks the
 * moment.
 */
import type { Ref } from 'react'
import { CaptureFrame, type CaptureFrameHandle } from '@/components/image/CaptureFrame'
import { FramedImage } from '@/components/image/FramedImage'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, view } from '@/components/parts/Part'
import type { AwesomeShare } from '@/page/company/board/awesomeShare'
import cup from '@/resource/fragment/cup.png'

interface Props {
  /**
   * Handed straight to CaptureFrame, so what the caller holds is the frame's own handle with its
   * capture method.
   */
  ref?: Ref<CaptureFrameHandle>
  data: AwesomeShare
}

/**
 * Body is pulled up by 32 over Head. Of the 56 that Head leaves at its bottom, 24 stay free below
 * the subtitle; change the two numbers together or Body covers the text.
 */
const { Head, Cup, Title, Subtitle, Body, Company, Logo, Lines, Name, Facts, Slogan, Job, Position, Salary, Live } =
  makeParts(tokens => ({
    Head: part(AngleGradient, { alignItems: 'center', paddingTop: 28, paddingBottom: 56 }),
    Cup: image({ width: 96, height: 72 }),
    Title: text({ marginTop: 8, fontSize: 28, fontWeight: 'bold', lineHeight: 38, color: '#FFFFFF' }),
    Subtitle: text({ marginTop: 4, fontSize: 14, lineHeight: 20, color: '#FFE3B0' }),
    Body: view({
      gap: 16,
      marginTop: -32,
      marginHorizontal: 20,
      marginBottom: 20,
      padding: 20,
      borderRadius: 12,
      backgroundColor: tokens['bg-card'],
      boxShadow: '0 4px 16px rgba(21, 22, 31, 0.08)',
    }),
    Company: view({ flexDirection: 'row', alignItems: 'center', gap: 12 }),
    Logo: part(FramedImage, { width: 56, height: 56, borderRadius: 8 }),
    Lines: view({ flex: 1, gap: 4 }),
    Name: text({ fontSize: 20, fontWeight: 'bold', lineHeight: 28, color: tokens['common-primary'] }),
    Facts: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
    Slogan: text({ fontSize: 15, lineHeight: 24, color: tokens['common-primary'] }),
    Job: view({ gap: 6, padding: 14, borderRadius: 8, backgroundColor: tokens['bg-page'] }),
    Position: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
    Salary: text({ fontSize: 14, fontWeight: '600', lineHeight: 20, color: tokens['common-blue'] }),
    Live: part(FramedImage, { width: '100%', aspectRatio: 1.6, borderRadius: 8 }),
  }))

/**
 * Fixed, as are the white title and the pale subtitle on it, so Head looks the same in both themes
 * while Body follows the tokens.
 */
const colors = ['#1D2B6B', '#3A54C4']

/** An outstanding company, one of its positions, or its live stream, as a picture that leads there. */
export function AwesomePoster({ ref, data }: Props) {
  const { name, logo, industry, people, slogan, rank, position, salary, question, poster_url, url } = data
  // Missing values are dropped before joining, so an industry alone stands without a dot. With
  // neither, the text is empty and its line is left out.
  const facts = [industry, people].filter(Boolean).join(' · ')
  // Each block is drawn only if its field is filled. A live stream from getShareData brings just
  // url, poster_url and name, so the rest falls away. Salary and question sit inside the job's box
  // and need a position to appear.
  return (
    <CaptureFrame ref={ref} share_url={url} qr_size={64} style={corners}>
      <Head colors={colors}>
        <Cup source={cup} resizeMode="contain" />
        <Title>{poster_url ? '邀您共赴直播间' : '优企榜'}</Title>
        <Subtitle>{rank ? `第 ${rank} 名` : '好公司，值得你来'}</Subtitle>
      </Head>
      <Body>
        {poster_url ? <Live uri={poster_url} resizeMode="cover" /> : null}
        <Company>
          {logo ? <Logo uri={logo} /> : null}
          <Lines>
            <Name numberOfLines={2}>{name}</Name>
            {facts ? <Facts numberOfLines={1}>{facts}</Facts> : null}
          </Lines>
        </Company>
        {slogan ? <Slogan numberOfLines={3}>{slogan}</Slogan> : null}
        {position ? (
          <Job>
            <Position numberOfLines={1}>{position}</Position>
            {salary ? <Salary>{salary}</Salary> : null}
            {question ? <Facts numberOfLines={2}>{question}</Facts> : null}
          </Job>
        ) : null}
      </Body>
    </CaptureFrame>
  )
}

/**
 * Stands below the component but is read only when that renders, after the module has run. Hiding
 * the overflow cuts the gradient of Head to the round corners.
 */
const corners = { overflow: 'hidden', borderRadius: 12 } as const
