import { registerStandIn } from './stand-ins';
import type { UpdateModule } from './update-module';

const control = { downloads: [] as string[], failing: false };
registerStandIn('appUpdate', control);

const texts = navigator.language.startsWith('zh')
  ? { running: '正在下载新版本', done: '下载完成，手机将自动安装', failed: '下载失败', close: '知道了' }
  : {
      running: 'Downloading the new version',
      done: 'Downloaded. A phone would now install it.',
      failed: 'The download failed',
      close: 'OK',
    };

/** Simulates the phone's download dialog, without installing anything. */
function gotAppUpdatePager(_configure: unknown, downloadUrl: string) {
  control.downloads.push(downloadUrl);
  const dialog = document.createElement('dialog');
  dialog.style.cssText =
    'box-sizing: border-box; width: 260px; padding: 24px; border: 0; border-radius: 12px; font: 15px/1.5 system-ui, sans-serif; text-align: center; accent-color: #0f2063';
  const text = document.createElement('div');
  const progress = document.createElement('progress');
  progress.style.cssText = 'width: 100%; margin-top: 16px';
  progress.max = 100;
  const close = document.createElement('button');
  close.style.cssText = 'margin-top: 16px; border: 0; background: none; color: #0f2063; font: inherit';
  close.textContent = texts.close;
  close.onclick = () => dialog.remove();

  text.textContent = texts.running;
  dialog.append(text, progress);
  document.body.append(dialog);
  dialog.showModal();

  const timer = setInterval(() => {
    progress.value += 4;
    if (progress.value < (control.failing ? 40 : 100)) return;
    clearInterval(timer);
    text.textContent = control.failing ? texts.failed : texts.done;
    progress.replaceWith(close);
  }, 100);
}

export const updateModule = (): Partial<UpdateModule> => ({ gotAppUpdatePager });
