/*
 * Loads a company's albums and video count and keeps them in one state for the photo section. Two
 * requests run side by side, and each returns just the fields it found, which useCompanyMedia
 * merges over empty defaults. A part that finds nothing therefore leaves the other untouched.
 */
import { useEffect, useState } from 'react'
import { AppConfig } from '@/core/config/AppConfig'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number, present, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

const album = record({ cover_uri: text, num: number, name: text })

/** Pictures of a company, under one of them. */
interface CompanyAlbum extends Shaped<typeof album> {}

interface CompanyMedia {
  albums: readonly CompanyAlbum[]
  covers: readonly { file_uri?: string }[]
  photoCount: number
  videoCount: number
}

/**
 * The state before any answer, so a component can read lists and counts without checking for them.
 */
const nothing: CompanyMedia = { albums: [], covers: [], photoCount: 0, videoCount: 0 }

const photoReply = record({ result: text, data: listOf(album) })
/**
 * Of the videos their number is all that is used, so their fields are not described.
 */
const videoReply = record({ result: text, data: record({ video_list: listOf(present()) }) })

/** Both answer only what there is. */
export async function getCompanyPhotos(webcid?: string): Promise<Partial<CompanyMedia>> {
  const reply = await kel_get('/bizjobs/getCompanyImgListService', { webcid }, AppConfig.node).then(readAs(photoReply))
  const { result, data: albums = [] } = reply
  if (!result || albums.length === 0) return {}
  const covers = albums.map(({ cover_uri }) => ({ file_uri: cover_uri }))
  // Covers are made one to one from the albums, which keeps an album's place valid for its cover.
  // An album without num counts as 0: 3, none and 5 give 8.
  return { albums, covers, photoCount: albums.reduce((count, { num = 0 }) => count + num, 0) }
}

export async function getCompanyVideos(webcid?: string): Promise<Partial<CompanyMedia>> {
  const reply = await kel_get('/bizjobs/getCompanyVideoListService', { webcid }, AppConfig.node).then(
    readAs(videoReply),
  )
  const videos = reply.data?.video_list ?? []
  return reply.result && videos.length > 0 ? { videoCount: videos.length } : {}
}

export function useCompanyMedia(webcid?: string) {
  const [media, setMedia] = useState(nothing)
  useEffect(() => {
    let isOpen = true
    const take = (found: Partial<CompanyMedia>) => {
      // Merged into the latest state, because either request may answer first and must not wipe
      // out what the other brought.
      if (isOpen) setMedia(media => ({ ...media, ...found }))
    }
    // Each request has its own error handler, so if one fails the other still shows what it found.
    getCompanyPhotos(webcid).then(take, toast_error_handler)
    getCompanyVideos(webcid).then(take, toast_error_handler)
    // Runs on leaving and when webcid changes; a late answer for the earlier company is then
    // dropped.
    return () => {
      isOpen = false
    }
  }, [webcid])
  return media
}
