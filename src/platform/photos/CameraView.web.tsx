import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { CameraViewProps } from './CameraView';

export const hasFlash = () => false;

const fill = { flex: 1, width: '100%', height: '100%', objectFit: 'cover' } as const;

export function CameraView({ position, isActive, onReady, onMissing, ref }: CameraViewProps) {
  const video = useRef<HTMLVideoElement>(null);
  const tellReady = useEffectEvent(onReady);
  const tellMissing = useEffectEvent(() => onMissing?.());

  useEffect(() => {
    if (!isActive) return;
    let isGone = false;
    let stream: MediaStream | undefined;
    const stop = () => stream?.getTracks().forEach((track) => void track.stop());
    const start = async () => {
      stream = await navigator.mediaDevices.getUserMedia({
        video: { facingMode: position === 'back' ? 'environment' : 'user', width: { ideal: 1920 } },
      });
      if (isGone || !video.current) return stop();
      video.current.srcObject = stream;
    };
    start().catch(() => {
      if (!isGone) tellMissing();
    });
    return () => {
      isGone = true;
      stop();
    };
  }, [isActive, position]);

  useImperativeHandle(ref, () => ({
    takePicture: async () => {
      const source = video.current;
      if (!source?.videoWidth) throw new Error('The camera shows nothing');
      const canvas = new OffscreenCanvas(source.videoWidth, source.videoHeight);
      canvas.getContext('2d')?.drawImage(source, 0, 0);
      return URL.createObjectURL(await canvas.convertToBlob({ type: 'image/jpeg', quality: 0.95 }));
    },
    // Browsers keep the picture sharp by themselves.
    focus: async () => undefined,
  }));

  return <video ref={video} autoPlay muted playsInline onLoadedData={() => tellReady()} style={fill} />;
}
