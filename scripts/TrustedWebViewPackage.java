package com.korvana.app;

import android.Manifest;
import android.content.pm.PackageManager;
import android.graphics.Bitmap;
import android.net.Uri;
import android.webkit.DownloadListener;
import android.webkit.PermissionRequest;
import android.webkit.ValueCallback;
import android.webkit.WebChromeClient;
import android.webkit.WebView;
import android.webkit.WebViewClient;
import com.facebook.react.ReactPackage;
import com.facebook.react.bridge.Arguments;
import com.facebook.react.bridge.ReactApplicationContext;
import com.facebook.react.bridge.WritableMap;
import com.facebook.react.modules.core.PermissionAwareActivity;
import com.facebook.react.uimanager.ThemedReactContext;
import com.facebook.react.uimanager.ViewManager;
import com.reactnativecommunity.webview.RNCWebChromeClient;
import com.reactnativecommunity.webview.RNCWebView;
import com.reactnativecommunity.webview.RNCWebViewClient;
import com.reactnativecommunity.webview.RNCWebViewManager;
import com.reactnativecommunity.webview.RNCWebViewManagerImpl;
import com.reactnativecommunity.webview.RNCWebViewModule;
import com.reactnativecommunity.webview.RNCWebViewWrapper;
import com.reactnativecommunity.webview.events.TopLoadingFinishEvent;
import java.util.Arrays;
import java.util.Collections;
import java.util.List;

/**
 * Replaces the library's web view, which grants camera and microphone to every page once the app has the permissions.
 * This one only grants them to sites whose pages may call the app.
 */
public class TrustedWebViewPackage implements ReactPackage {
  private static final List<String> SITES = Arrays.asList("TRUSTED_SITES");

  @Override
  public List<ViewManager> createViewManagers(ReactApplicationContext context) {
    return Collections.singletonList(new Manager());
  }

  private static class Manager extends RNCWebViewManager {
    private final RNCWebViewManagerImpl creator = new RNCWebViewManagerImpl(true);

    @Override
    protected RNCWebViewWrapper createViewInstance(ThemedReactContext context) {
      return creator.createViewInstance(context, new TrustedWebView(context));
    }

    // The download listener reads the messages from the object that created the view.

    @Override
    public void setDownloadingMessage(RNCWebViewWrapper view, String message) {
      creator.setDownloadingMessage(message);
    }

    @Override
    public void setLackPermissionToDownloadMessage(RNCWebViewWrapper view, String message) {
      creator.setLackPermissionToDownloadMessage(message);
    }
  }

  private static class TrustedWebView extends RNCWebView {
    TrustedWebView(ThemedReactContext context) {
      super(context);
    }

    /** The library sets a new client whenever certain props change. */
    @Override
    public void setWebChromeClient(WebChromeClient client) {
      super.setWebChromeClient(client == null ? null : new Client(this));
    }

    @Override
    public void setWebViewClient(WebViewClient client) {
      super.setWebViewClient(client == null ? null : new PageClient());
    }

    /** Reports that loading has ended, which Android doesn't do for downloads. */
    @Override
    public void setDownloadListener(DownloadListener listener) {
      super.setDownloadListener(
          (url, userAgent, disposition, type, length) -> {
            listener.onDownloadStart(url, userAgent, disposition, type, length);
            WritableMap event = Arguments.createMap();
            event.putString("url", url);
            event.putBoolean("isDownload", true);
            int tag = RNCWebViewWrapper.getReactTagFromWebView(this);
            dispatchEvent(this, new TopLoadingFinishEvent(tag, event));
          });
    }
  }

  private static class PageClient extends RNCWebViewClient {
    /**
     * If the app is busy, the library opens a link without an answer from it. A link into another app would then replace
     * the page by an error.
     */
    @Override
    public boolean shouldOverrideUrlLoading(WebView view, String url) {
      return super.shouldOverrideUrlLoading(view, url) || !url.matches("(?i)(https?|about|blob|data):.*");
    }
  }

  private static class Client extends RNCWebChromeClient {
    private static final int CAMERA_REQUEST = 4;

    Client(RNCWebView view) {
      super(view);
      // The app handles links that open a new window.
      setHasOnOpenWindowEvent(true);
    }

    @Override
    public void onPermissionRequest(PermissionRequest request) {
      Uri origin = request.getOrigin();
      if (SITES.contains(origin.getScheme() + "://" + origin.getAuthority())) {
        super.onPermissionRequest(request);
      } else {
        request.deny();
      }
    }

    /**
     * Asks for the camera permission when a page wants a new photo. Without it the library does nothing, and the page's
     * button never works again.
     */
    @Override
    public boolean onShowFileChooser(WebView view, ValueCallback<Uri[]> callback, FileChooserParams params) {
      ReactApplicationContext context = mWebView.getReactApplicationContext();
      PermissionAwareActivity activity = (PermissionAwareActivity) context.getCurrentActivity();
      boolean isAllowed =
          activity.checkSelfPermission(Manifest.permission.CAMERA) == PackageManager.PERMISSION_GRANTED;
      if (isAllowed || !params.isCaptureEnabled()) return chooseFile(callback, params, isAllowed);

      // The app shows what the camera is for.
      context.emitDeviceEvent("permissionAsked", "camera");
      activity.requestPermissions(
          new String[] {Manifest.permission.CAMERA},
          CAMERA_REQUEST,
          (code, permissions, results) -> {
            context.emitDeviceEvent("permissionAsked");
            chooseFile(callback, params, Arrays.equals(results, new int[] {PackageManager.PERMISSION_GRANTED}));
            return true;
          });
      return true;
    }

    private boolean chooseFile(ValueCallback<Uri[]> callback, FileChooserParams params, boolean hasCamera) {
      String[] types = params.getAcceptTypes();
      // The library can only open the camera directly for photos. Otherwise it offers camera and files.
      boolean isPhoto = params.isCaptureEnabled() && Arrays.equals(types, new String[] {"image/*"});
      boolean isMultiple = params.getMode() == FileChooserParams.MODE_OPEN_MULTIPLE;
      return mWebView
          .getReactApplicationContext()
          .getNativeModule(RNCWebViewModule.class)
          .startPhotoPickerIntent(callback, types, isMultiple, hasCamera && isPhoto);
    }

    /** Without a poster Android crashes on videos. */
    @Override
    public Bitmap getDefaultVideoPoster() {
      return Bitmap.createBitmap(50, 50, Bitmap.Config.ARGB_8888);
    }
  }
}
