export const SIZE = { width: 720, height: 1280 }
export const FRAME_MS = 50

const VIDEO_BITS = 1_500_000
const AUDIO_BITS = 98_304
/** Of each piece, in seconds: viewers are about three of them behind. */
const PIECE = 1
const PIECES = 8
/** Where a piece takes longer than this, nobody sees anything any more. */
const PATIENCE_MS = 6000

/**
 * Streams a canvas and a microphone until it is told to end, and rejects when that fails. No browser speaks RTMP: what
 * the streaming server would make of it for the viewers is made here, and goes to it file by file.
 */
export async function push(canvas: HTMLCanvasElement, sound: MediaStreamTrack, rtmpURL: string, end: AbortSignal) {
  const address = rtmpURL.replace('rtmp', 'http')
  const media = await import('mediabunny')
  let fail = (_error: unknown) => {}
  const failure = new Promise<never>((_, reject) => (fail = reject))
  const send = async (path: string, body: ArrayBuffer) => {
    const signal = AbortSignal.timeout(PATIENCE_MS)
    const answer = await fetch(`${address}/${path}`, { method: 'PUT', body, signal })
    if (!answer.ok) throw new Error(`${path}: ${answer.status}`)
  }
  const output = new media.Output({
    format: new media.HlsOutputFormat({
      live: true,
      segmentFormat: new media.CmafOutputFormat(),
      targetDuration: PIECE,
      maxLiveSegmentCount: PIECES,
    }),
    target: new media.PathedTarget(
      'index.m3u8',
      ({ path }) => new media.BufferTarget({ onFinalize: (body) => send(path, body).catch(fail) }),
    ),
  })
  const picture = new media.CanvasSource(canvas, { codec: 'avc', bitrate: VIDEO_BITS, keyFrameInterval: PIECE })
  output.addVideoTrack(picture, { frameRate: 1000 / FRAME_MS })
  // Phones play AAC alone. Where a browser can't write it, its stream is for browsers.
  const codec = (await media.getFirstEncodableAudioCodec(['aac', 'opus'])) ?? 'opus'
  const microphone = new media.MediaStreamAudioTrackSource(sound as never, { codec, bitrate: AUDIO_BITS })
  output.addAudioTrack(microphone)

  async function stream() {
    await output.start()
    const begun = performance.now()
    while (!end.aborted) {
      await picture.add((performance.now() - begun) / 1000, FRAME_MS / 1000)
      await new Promise((resolve) => setTimeout(resolve, FRAME_MS))
    }
    await output.cancel()
  }
  await Promise.race([stream(), failure, microphone.errorPromise])
}
