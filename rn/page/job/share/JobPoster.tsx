/*
 * Lays a job out as a picture with a QR code that carries its share link. CaptureFrame gets the
 * link and the ref, and through that ref JobShareStore takes the picture. Whatever the job lacks
 * is left out, so a sparse record gives a shorter poster and no empty boxes.
 */
import type { Ref } from 'react'
import { CaptureFrame, type CaptureFrameHandle } from '@/components/image/CaptureFrame'
import { FramedImage } from '@/components/image/FramedImage'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { JobSummary } from '@/page/job/detail/piece/JobSummary'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { jobShareText } from '@/page/job/share/jobShareText'
import { SnapshotHead } from '@/page/post/share/SnapshotHead'

interface Props {
  /**
   * JobShareStore passes its poster ref here. Without a mounted frame its capture gets no file and
   * capture_uri stays empty.
   */
  ref?: Ref<CaptureFrameHandle>
  job: JobCardRecord
}

const { Company, Logo, Names, Call, Name, Body, Words, Creator } = makeParts(tokens => ({
  Company: view({ flexDirection: 'row', alignItems: 'center', padding: 20, backgroundColor: tokens['common-main'] }),
  Logo: part(FramedImage, {
    width: 44,
    height: 44,
    marginRight: 12,
    borderRadius: 8,
    backgroundColor: tokens['common-text-white'],
  }),
  Names: view({ flex: 1 }),
  Call: text({ fontSize: 12, lineHeight: 17, color: tokens['common-text-white'] }),
  Name: text({ fontSize: 16, fontWeight: '600', lineHeight: 24, color: tokens['common-text-white'] }),
  Body: view({ padding: 20 }),
  Words: text({ marginTop: 16, fontSize: 14, lineHeight: 22, color: tokens['common-secondary'] }),
  Creator: view({ marginTop: 20 }),
}))

/** A job as a picture that leads to it. */
export function JobPoster({ ref, job }: Props) {
  // The logo, the description and the creator each depend on their own field; the company line is
  // drawn regardless. The creator needs a name, and a picture or position alone does not bring the
  // block up.
  const { clogo, company, description, user } = job
  return (
    <CaptureFrame ref={ref} share_url={jobShareText(job).url} qr_size={64} style={corners}>
      <Company>
        {clogo ? <Logo uri={clogo} /> : null}
        <Names>
          <Call>正在招聘</Call>
          <Name numberOfLines={1}>{company}</Name>
        </Names>
      </Company>
      <Body>
        <JobSummary job={job} />
        {description ? <Words numberOfLines={5}>{description}</Words> : null}
        {user?.name ? (
          <Creator>
            <SnapshotHead
              name={user.name}
              avatar={user.avatar}
              desc={[user.company, user.position].filter(Boolean).join('·')}
            />
          </Creator>
        ) : null}
      </Body>
    </CaptureFrame>
  )
}

/**
 * Declared below the component that uses it, which works because it is read only on rendering,
 * after the module has run.
 */
const corners = { overflow: 'hidden', borderRadius: 12 } as const
