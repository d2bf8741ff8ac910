package com.korvana.app;

import com.facebook.react.modules.network.OkHttpClientFactory;
import com.facebook.react.modules.network.OkHttpClientProvider;
import java.io.IOException;
import okhttp3.Interceptor;
import okhttp3.MediaType;
import okhttp3.OkHttpClient;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
import okio.BufferedSink;

/**
 * Creates the app's HTTP clients. By default OkHttp repeats a request after a lost response, which could book twice. These
 * clients send requests with a body only once, and don't follow redirects that would repeat them (307, 308).
 */
public class SendOnceClients implements OkHttpClientFactory {
  public static void install() {
    OkHttpClientProvider.setOkHttpClientFactory(new SendOnceClients());
  }

  @Override
  public OkHttpClient createNewNetworkModuleClient() {
    return OkHttpClientProvider.createClientBuilder().addInterceptor(SendOnceClients::sendOnce).build();
  }

  private static Response sendOnce(Interceptor.Chain chain) throws IOException {
    Request request = chain.request();
    if (request.body() == null) return chain.proceed(request);
    RequestBody body = new OneShotBody(request.body());
    return chain.proceed(request.newBuilder().method(request.method(), body).build());
  }

  private static class OneShotBody extends RequestBody {
    private final RequestBody body;

    OneShotBody(RequestBody body) {
      this.body = body;
    }

    @Override
    public boolean isOneShot() {
      return true;
    }

    @Override
    public MediaType contentType() {
      return body.contentType();
    }

    @Override
    public long contentLength() throws IOException {
      return body.contentLength();
    }

    @Override
    public void writeTo(BufferedSink sink) throws IOException {
      body.writeTo(sink);
    }
  }
}
