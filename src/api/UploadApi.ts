import { post } from './client/operation'

export const UploadApi = {
  uploadImg: post<string>('/api/Common/uploadImg'),
  uploadVideo: post<string>('/api/Common/uploadVideo'),
  uploadAudio: post<string>('/api/Common/uploadAudio'),
  uploadImgFile: post<string>('/api/Common/addFlowUploadImg'),
}
